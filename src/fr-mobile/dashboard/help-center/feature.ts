import type { Feature } from '@/shared/common-mobile/app/feature'

interface SectionParams {
  slug: string
  /** For a member who can't open the app's own pages yet. */
  showLogout?: boolean
}

interface Routes {
  Help: undefined
  /** Of the older help center, which remembers the way to a section. */
  HelpSection: SectionParams & { parentSections?: readonly string[] }
  HelpSectionV2: SectionParams
  HelpListShowSuggestedArticles: { slugs: readonly string[] }
  CareEventsSectionV2: { slug: string } | undefined
  HelpContent: { helpContentId: string }
  KivoPayHelpCenter: undefined
  PolicyNotStartedHelp: undefined
  PolicyEndedHelp: undefined
}

/** Sections and articles that answer a question. */
export const helpCenter: Feature<Routes, keyof typeof import('./texts/fr.json')> = {
  routes: {
    Help: () => import('./HelpScreen'),
    HelpSection: { load: () => import('./sections/HelpSectionScreen'), getId: (params) => params?.slug },
    HelpSectionV2: { load: () => import('./sections/HelpSectionScreenV2'), getId: (params) => params?.slug },
    HelpListShowSuggestedArticles: () => import('./HelpListShowSuggestedArticlesScreen'),
    CareEventsSectionV2: () => import('./my-care/CareEventsSectionV2Screen'),
    HelpContent: () => import('./older-contents/HelpContentScreen'),
    KivoPayHelpCenter: () => import('./KivoPayHelpCenterScreen'),
    PolicyNotStartedHelp: {
      load: () => import('./cover/CoverageNotStartedHelpScreen'),
      aliases: ['CoverageNotStartedHelp'],
    },
    PolicyEndedHelp: () => import('./cover/CoverageEndedHelpScreen'),
  },
  texts: { fr: () => import('./texts/fr.json'), en: () => import('./texts/en.json') },
}
