/*
 * Builds the table entries for alternative medicine, one for each practice, from a shared
 * template. The pen supplies the language and the level of cover. The sum comes from
 * `sessionRule`, which is exported so that other code can use the same limit as the table.
 */
import type { Draft, Pen } from './pen'

/** What a session gets, in euros, and how many do in a year. */
export const sessionRule = ({ level }: Pen) => ({
  maxReimbursementPerCareInEuros: level(40, 40, 60),
  countLimit: 4,
})

export function alternativeMedicine(pen: Pen): Draft[] {
  const { say, upTo, per } = pen
  const sum = sessionRule(pen).maxReimbursementPerCareInEuros
  const description = say(
    'p{Jusqu’à **4 séances par an**, toutes médecines douces confondues.}ul{Sans ordonnance; Chez un professionnel diplômé; Sur facture acquittée}',
    'p{Up to **4 sessions a year**, across all alternative medicine.}ul{No prescription needed; With a qualified practitioner; With a paid invoice}',
  )
  // `cost` is the price of a session beside the sum paid. At a sum of 40, osteopathy at 60 leaves
  // 20, while podiatry at 38 stays under the limit.
  const practice = (code: string, emoji: string, title: string, keywords: string, cost: number): Draft => ({
    code,
    emoji,
    title,
    keywords: `${keywords}, médecine douce, alternative medicine`,
    usage: 'ALTERNATIVE_MEDICINE',
    help: ['invoice_infos'],
    subs: [{ title: say('Séance', 'Session'), description, amounts: [upTo(sum, per.session, cost)] }],
  })

  return [
    {
      ...practice(
        'ALTERNATIVE_MEDICINE',
        '🪷',
        say('Ostéopathie', 'Osteopathy'),
        'ostéopathe, dos, back',
        60,
      ),
      map: 'Ostéopathe',
    },
    practice('ACUPUNCTURE', '🪡', 'Acupuncture', 'acupuncteur', 70),
    practice(
      'CHIROPRACTIC',
      '🦴',
      say('Chiropraxie', 'Chiropractic'),
      'chiropracteur, dos, chiropractor, back',
      60,
    ),
    practice('DIETETICS', '🥗', say('Diététique', 'Dietetics'), 'diététicien, nutrition, dietitian', 50),
    practice('PODIATRY', '🦶', say('Pédicure-podologue', 'Podiatry'), 'pieds, feet', 38),
  ]
}
