import type { HelpSection } from '../../help/content'

type Entry = Pick<HelpSection, 'slug' | 'title'>

/** Stands among the sections, and opens the clinic. */
export const MEDICAL_CHAT = 'kivo_clinic_slug_redirection____custom'

/** A question on care to come is often one for a doctor, who therefore stands right after it. */
export function withMedicalChat(sections: readonly Entry[], title: string): Entry[] {
  const careToCome = sections.findIndex(({ slug }) => slug === 'un-soin-a-venir')
  const position = careToCome < 0 ? 3 : careToCome + 1
  return [...sections.slice(0, position), { slug: MEDICAL_CHAT, title }, ...sections.slice(position)]
}
