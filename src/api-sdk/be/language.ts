import { mutation, url, type Id } from '../core'
import { QueryKeyTag } from './keys'

export const useUpdateUserLangMutation = mutation({
  send: ({ userId, lang }: { userId: Id; lang: string }, { api }) =>
    api.patch(url`/users/${userId}`, { lang }),
  refresh: () => [[QueryKeyTag.ProfileApi, 'useUserQuery']],
})
