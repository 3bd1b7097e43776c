import { mutation, url, type Id } from '../core'

export const useUpdateUserLangMutation = mutation({
  ifLost: 'again',
  send: ({ userId, lang }: { userId: Id; lang: string }, { api }) =>
    api.patch(url`/users/${userId}`, { lang }),
  refresh: () => [['profileApi', 'useUserQuery'], ['useUserQuery']],
})
