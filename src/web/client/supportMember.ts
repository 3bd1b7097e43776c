import type { Id } from '@/api-sdk/core'
import { pageChat } from '@/platform/pageChat'
import type { ChatAttributes } from '@/platform/supportChat'
import { languageOf } from '@/foundation/texts'
import { useConfig } from './config'
import { getImpersonationState } from './impersonation'

interface ChatUser extends Partial<Record<'email' | 'firstName' | 'lastName' | 'lang', string | null>> {
  id?: Id
}

/** Staff look at a member's account, and don't write in their name. */
const isForStaff = () => getImpersonationState().impersonatedUserId !== undefined

/** Gives the function that makes the member known to the messenger. Tests have none. */
export function useBootIntercom() {
  const { env } = useConfig()
  return async (
    { id, email, firstName, lastName, lang }: ChatUser,
    getHash: (asked: { userId: Id; platform: 'web' }) => Promise<string>,
  ) => {
    if (env === 'test' || !id || isForStaff()) return
    await pageChat.current.logIn(String(id), await getHash({ userId: id, platform: 'web' }))
    await pageChat.current.updateUser({
      email: email || undefined,
      name: firstName ? [firstName, lastName].filter(Boolean).join(' ') : undefined,
      language_override: lang,
    })
  }
}

export async function updateIntercom(
  { id }: { id: Id },
  getAttributes: (userId: Id) => Promise<ChatAttributes>,
) {
  if (!isForStaff()) await pageChat.current.updateUser(await getAttributes(id))
}

export const updateIntercomLocale = (locale: string) =>
  pageChat.current.updateUser({ language_override: languageOf(locale) })

/** A link from an e-mail may open the messenger with the page. */
export async function showIntercomFromQueryParams() {
  if (new URLSearchParams(location.search).has('showIntercom')) await pageChat.current.showHome()
}
