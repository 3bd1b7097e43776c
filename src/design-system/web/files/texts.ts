/*
 * Holds the words of the file zone and its delete buttons in each language. `FileInputZone` takes
 * the set of the page's language and merges the caller's `locales` over it, so a single word can
 * be changed.
 */
import type { Language } from '@/foundation/texts'

export interface FileTexts {
  /**
   * `plural` goes with a zone that allows several files, however many it holds.
   */
  label: { singular: string; plural: string }
  or: string
  buttonLabel: { singular: string; plural: string }
  filesListTitle: string
}

/**
 * As a `Record` over `Language`, it fails to compile when a language has no words.
 */
export const zoneTexts: Record<Language, FileTexts> = {
  fr: {
    label: { singular: 'Glissez votre fichier ici', plural: 'Glissez vos fichiers ici' },
    or: 'ou',
    buttonLabel: { singular: 'Choisir un fichier', plural: 'Choisir des fichiers' },
    filesListTitle: 'Fichiers choisis',
  },
  en: {
    label: { singular: 'Drag and drop your file', plural: 'Drag and drop your files' },
    or: 'or',
    buttonLabel: { singular: 'Select a file', plural: 'Select files' },
    filesListTitle: 'Files list',
  },
  nl: {
    label: { singular: 'Sleep je bestand hierheen', plural: 'Sleep je bestanden hierheen' },
    or: 'of',
    buttonLabel: { singular: 'Kies een bestand', plural: 'Kies bestanden' },
    filesListTitle: 'Gekozen bestanden',
  },
  es: {
    label: { singular: 'Arrastra tu archivo aquí', plural: 'Arrastra tus archivos aquí' },
    or: 'o',
    buttonLabel: { singular: 'Elegir un archivo', plural: 'Elegir archivos' },
    filesListTitle: 'Archivos elegidos',
  },
}

/**
 * The file's name is added after it, as in "Delete this file, card.png", so that the buttons of a
 * list can be told apart by ear. `locales` doesn't reach these.
 */
export const deleteTexts: Record<Language, string> = {
  fr: 'Supprimer ce fichier',
  en: 'Delete this file',
  nl: 'Dit bestand verwijderen',
  es: 'Eliminar este archivo',
}
