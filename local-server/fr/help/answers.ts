/** One event of an answer, as it travels. */
export interface Payload {
  can_answer?: true
  first_time_user?: true
  specialized_engine?: true
  automated_answer?: string
  is_end_of_conversation?: true
  is_multi_shot_enabled?: true
  navigation_info?: Record<string, unknown>
  set_unsatisfied?: true
  ask_for_unsatisfied_message?: true
}

/** How the stream ends. */
export type Ending = 'done' | 'cut' | 'silent'

const thinking: Payload = { can_answer: true, first_time_user: true }
const end: Payload = { is_end_of_conversation: true }

const write = (text: string, last: Payload = {}): Payload[] => {
  const pieces = text.split('|')
  return pieces.map((automated_answer, index) => ({
    automated_answer,
    ...(index === pieces.length - 1 && last),
  }))
}

const CARD =
  'Votre carte de tiers payant |se trouve dans l’app, |sous « Mes cartes ». |Présentez-la |au professionnel : |' +
  'vous n’avancez rien |sur la part |que nous remboursons. |Plus de détails ici |[https://kivo.example/aide/carte]. |' +
  'Vous pouvez aussi |l’ajouter à votre téléphone.'
const REFUND =
  'Nous remboursons un soin |sous 48 heures |après avoir reçu |le décompte |de la Sécurité sociale. |Le virement |' +
  'met ensuite |un à deux jours |à arriver. |Chaque soin |et son état |sont dans l’onglet Assurance.'
const EXPLAIN =
  'Un remboursement dépend |de la base de la Sécurité sociale |et de votre couverture. |Choisissez le soin |' +
  'que vous ne comprenez pas : |un conseiller reprend le calcul |avec vous.'

/** The first one whose word is in the question answers it. */
const scripts: [word: string, payloads: Payload[], ending?: Ending][] = [
  ['coupure', [thinking, ...write('Votre carte |se trouve')], 'cut'],
  ['silence', [], 'silent'],
  [
    'conseiller expliquer',
    [
      ...write('Je préfère passer la main à un conseiller.'),
      { set_unsatisfied: true, ask_for_unsatisfied_message: true },
    ],
  ],
  ['conseiller', [...write('Je préfère passer la main à un conseiller.'), { set_unsatisfied: true }]],
  [
    'comprends remboursement',
    [
      thinking,
      ...write(EXPLAIN, {
        ...end,
        navigation_info: {
          screen_name: 'CareEventsSectionV2',
          screen_params: { slug: 'je-ne-comprends-pas-un-remboursement' },
          link_text: 'Choisir un soin',
          icon_visual: 'Heart',
        },
      }),
    ],
  ],
  [
    'remboursement',
    [
      thinking,
      ...write(REFUND, {
        ...end,
        navigation_info: { screen_name: 'InsuranceTab', link_text: 'Voir mes soins', icon_visual: 'Heart' },
      }),
    ],
  ],
  [
    'médecin',
    [
      { specialized_engine: true },
      ...write('Pour un conseil médical, |notre équipe vous répond |dans la journée.', {
        ...end,
        navigation_info: { screen_name: 'MedicalChat', link_text: 'Écrire à l’équipe médicale' },
      }),
    ],
  ],
  ['en détail', [thinking, ...write('mot |'.repeat(499) + 'fin.', { ...end, is_multi_shot_enabled: true })]],
  ['', [thinking, ...write(CARD, { ...end, is_multi_shot_enabled: true })]],
]

export function answerTo(question: string) {
  const text = question.toLowerCase()
  const [, payloads = [], ending = 'done'] =
    scripts.find(([words]) => words.split(' ').every((word) => text.includes(word))) ?? []
  return { payloads, ending }
}
