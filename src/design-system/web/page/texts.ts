import type { Language } from '@/foundation/texts'

export type SkipTarget = 'content' | 'navigation' | 'footer'

export const pageTexts: Record<Language, { skipTo: Record<SkipTarget, string>; backToHome: string }> = {
  fr: {
    skipTo: {
      content: 'Aller au contenu',
      navigation: 'Aller au menu',
      footer: 'Aller au pied de page',
    },
    backToHome: 'Retour à l’accueil',
  },
  en: {
    skipTo: {
      content: 'Skip to the content',
      navigation: 'Skip to the menu',
      footer: 'Skip to the footer',
    },
    backToHome: 'Back to home',
  },
  es: {
    skipTo: {
      content: 'Ir al contenido',
      navigation: 'Ir al menú',
      footer: 'Ir al pie de página',
    },
    backToHome: 'Volver a la página de inicio',
  },
  nl: {
    skipTo: {
      content: 'Naar de inhoud',
      navigation: 'Naar het menu',
      footer: 'Naar de voettekst',
    },
    backToHome: 'Terug naar de startpagina',
  },
}
