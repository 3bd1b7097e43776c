export const AMELI_PARCOURS_DE_SOINS =
  'https://www.ameli.fr/assure/remboursements/etre-bien-rembourse/medecin-traitant-parcours-soins-coordonnes'

// "s_" stands before the slug of a section of the help center, "a_" before that of an article.
export const CARE_EVENT_DETAIL_HELP_LINK_COSTS = 's_les-tarifs-des-professionnels'
export const CARE_EVENT_DETAIL_HELP_LINK_SECU_RULES = 's_les-regles-de-la-securite-sociale'

export function helpPageOf(link: string, displayHelpCenterV2: boolean) {
  const [, kind, slug = ''] = /([a-z])_(.+)/.exec(link) ?? []
  const page = kind === 's' ? 'HelpSection' : 'HelpArticle'
  return { name: displayHelpCenterV2 ? (`${page}V2` as const) : page, slug } as const
}
