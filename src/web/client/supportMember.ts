import type { Id } from '@/api-sdk/core'
import { supportChat, type ChatAttributes } from '@/platform/supportChat'
import { languageOf } from '@/foundation/texts'
import { useConfig } from './config'

interface ChatUser extends Partial<Record<'email' | 'firstName' | 'lastName' | 'lang', string | null>> {
  id?: Id
}

/** Gives the function that makes the member known to the messenger. Tests have none. */
export function useBootIntercom() {
  const { env } = useConfig()
  return async (
    { id, email, firstName, lastName, lang }: ChatUser,
    getHash: (asked: { userId: Id; platform: 'web' }) => Promise<string>,
  ) => {
    if (env === 'test' || !id) return
    await supportChat.logIn(String(id), await getHash({ userId: id, platform: 'web' }))
    await supportChat.updateUser({
      email: email || undefined,
      name: firstName ? [firstName, lastName].filter(Boolean).join(' ') : undefined,
      language_override: lang,
    })
  }
}

export const updateIntercom = async (
  { id }: { id: Id },
  getAttributes: (userId: Id) => Promise<ChatAttributes>,
) => supportChat.updateUser(await getAttributes(id))

export const updateIntercomLocale = (locale: string) =>
  supportChat.updateUser({ language_override: languageOf(locale) })

/** A link from an e-mail may open the messenger with the page. */
export async function showIntercomFromQueryParams() {
  if (new URLSearchParams(location.search).has('showIntercom')) await supportChat.showHome()
}
