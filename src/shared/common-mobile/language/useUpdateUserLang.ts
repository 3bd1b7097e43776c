import { useEffect } from 'react'
import { useUpdateUserLangMutation } from '@/api-sdk/common/language'
import { usePreferences } from '../store/preferences'
import { Logger } from '@/foundation/logger'
import { useLanguage } from '@/foundation/texts'

const onError = (error: unknown) => Logger.warn("Could not store the member's language", { error })

/** The insurer writes to members in the language of their app, never in that of staff who view the account. */
export function useUpdateUserLang(user: { id: number; lang: string | null } | undefined) {
  const lang = useLanguage()
  const { superviewId } = usePreferences()
  const { mutate } = useUpdateUserLangMutation()
  const userId = user?.id
  const stored = user?.lang

  useEffect(() => {
    if (userId && !superviewId && stored !== lang) mutate({ userId, lang }, { onError })
  }, [userId, superviewId, stored, lang, mutate])
}
