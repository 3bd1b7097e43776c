import { forCurrentUser, query, search, url, type Id } from '../../core'

/** Slugs, the best first. The server chooses them by where the member has just been. */
export const useSuggestedArticlesQuery = forCurrentUser(
  query((userId: Id, lastVisitedScreens: readonly string[]) => ({
    key: [{ userId }, 'getSuggestedArticles'],
    get: search(url<string[]>`/help_center/suggested_articles/${userId}`, {
      last_visited_screens: lastVisitedScreens.join(',') || undefined,
    }),
    shape: ['string'],
  })),
)

export const useGetFrequentSearchesQuery = query(() => ({
  key: ['getFrequentSearches'],
  get: url<string[]>`/help_center/frequent_searches`,
  shape: ['string'],
}))
