import { useEffect } from 'react'
import { useUpdateUserLangMutation } from '@/api-sdk/be/language'
import { useCurrentUserQuery } from '@/api-sdk/be/profile'
import { usePreferences } from '@/shared/common-mobile/store/preferences'
import { Logger } from '@/foundation/logger'
import { useLanguage } from '@/foundation/texts'

const onError = (error: unknown) => Logger.warn("Could not store the member's language", { error })

/** The insurer writes to members in the language of their app, never in that of staff who view the account. */
export function useUpdateUserLang() {
  const lang = useLanguage()
  const { superviewId } = usePreferences()
  const { data: user } = useCurrentUserQuery()
  const { mutate } = useUpdateUserLangMutation()
  const userId = user?.id
  const stored = user?.lang

  useEffect(() => {
    if (userId && !superviewId && stored !== lang) mutate({ userId, lang }, { onError })
  }, [userId, superviewId, stored, lang, mutate])
}
