/*
 * Holds the few words that overlays bring along themselves, and hands out the set for the current
 * language.
 */
import { useLanguage, type Language } from '@/foundation/texts'

interface Texts {
  back: string
  closeModal: string
  video: string
}

/**
 * The Record type demands a full set for each Language, so a missing one fails the type check.
 */
const texts: Record<Language, Texts> = {
  fr: { back: 'Retour', closeModal: 'Fermer la fenêtre', video: 'Vidéo' },
  en: { back: 'Back', closeModal: 'Close modal', video: 'Video' },
  es: { back: 'Volver', closeModal: 'Cerrar la ventana', video: 'Vídeo' },
  nl: { back: 'Terug', closeModal: 'Venster sluiten', video: 'Video' },
}

export const useOverlayTexts = () => texts[useLanguage()]
