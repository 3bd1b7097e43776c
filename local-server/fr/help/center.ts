import type { Area } from '../../world'
import { frProofs } from '../leaving/proofs'
import { frMembers } from '../members'

const usual = [
  'le-parcours-de-soins-mode-demploi',
  'devis-et-brss',
  'eyewear-lenses',
  'comment-changer-mon-iban',
]

/** What members look for after these screens. */
const byScreen = new Map([
  ['KivoCards', 'comment-utiliser-ma-carte-de-tiers-payant'],
  ['UserProfileTab', 'comment-changer-mon-iban'],
  ['CareEventDetail', 'mon-plafond-est-atteint'],
])

const frequentSearches = {
  fr: ['Lunettes', 'Carte de tiers payant', 'Attestation', 'Remboursement', 'Changer d’IBAN'],
  en: ['Glasses', 'Insurance card', 'Certificate', 'Reimbursement', 'Change my IBAN'],
}

/** What the help center offers a member before they ask. */
export const frHelpCenter: Area = (world) => {
  const members = world.state(frMembers)
  const proofs = world.state(frProofs)
  world.api
    .get('/help_center/suggested_articles/:userId', (c) => {
      const policy = members.self(c).profile?.currentPolicy
      const visited = c.req.query('last_visited_screens')?.split(',') ?? []
      const suggested = [
        ...(policy && proofs.statusOf(policy) ? ['quels-justificatifs-pour-ma-portabilite'] : []),
        ...visited.flatMap((screen) => byScreen.get(screen) ?? []),
        ...usual,
      ]
      return c.json([...new Set(suggested)])
    })
    .get('/help_center/frequent_searches', (c) => {
      members.me(c)
      return c.json(frequentSearches[c.req.header('X-APP-LOCALE')?.startsWith('en') ? 'en' : 'fr'])
    })
}
