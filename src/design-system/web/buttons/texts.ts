import type { Language } from '@/foundation/texts'

interface Texts {
  goNext: string
  expand: string
  collapse: string
}

/** What back buttons say on web pages alone. */
export const backButtonTexts: Record<Language, Texts> = {
  fr: { goNext: 'Continuer', expand: 'Ouvrir', collapse: 'Fermer' },
  en: { goNext: 'Move forward', expand: 'Expand', collapse: 'Collapse' },
  es: { goNext: 'Continuar', expand: 'Expandir', collapse: 'Contraer' },
  nl: { goNext: 'Doorgaan', expand: 'Uitklappen', collapse: 'Inklappen' },
}
