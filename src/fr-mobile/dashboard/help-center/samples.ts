import { sampleRoutes } from '@test/routes/samples'
import { eyewearHelp } from './eyewear/feature'
import { helpCenter } from './feature'

export const samples = {
  ...sampleRoutes(eyewearHelp, { EyewearVideoModal: { slug: 'eyewear-order-film' } }),
  ...sampleRoutes(helpCenter, {
    HelpSection: { slug: 'un-soin-passe', parentSections: ['help-center'] },
    HelpSectionV2: { slug: 'un-soin-a-venir', showLogout: true },
    HelpListShowSuggestedArticles: { slugs: ['devis-et-brss', 'le-parcours-de-soins-mode-demploi'] },
    HelpContent: { helpContentId: 'lunettes' },
  }),
}
