import { mutation, url, type Id } from '../core'

export const useUpdateUserLangMutation = mutation({
  send: ({ userId, lang }: { userId: Id; lang: string }, { api }) =>
    api.patch(url`/users/${userId}`, { lang }),
  refresh: () => [['profileApi', 'useUserQuery']],
})
