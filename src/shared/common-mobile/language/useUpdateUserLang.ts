import { useEffect } from 'react'
import { useUpdateUserLangMutation } from '@/api-sdk/common/language'
import { usePreferences } from '../store/preferences'
import { Logger } from '@/foundation/logger'
import { languageOf, useLocale } from '@/foundation/texts'
import { useCountryApp } from '../app/CountryApp'
import { isMereFallback } from './locale'

const onError = (error: unknown) => Logger.warn("Could not store the member's language", { error })

/** The insurer writes to members in the language of their app, never in that of staff who view the account. */
export function useUpdateUserLang(user: { id: number; lang: string | null } | undefined) {
  const app = useCountryApp()
  const locale = useLocale()
  const { superviewId } = usePreferences()
  const { mutate } = useUpdateUserLangMutation()
  const userId = user?.id
  const stored = user?.lang

  useEffect(() => {
    const lang = languageOf(locale)
    if (!userId || superviewId || stored === lang || isMereFallback(app, locale)) return
    mutate({ userId, lang }, { onError })
  }, [userId, superviewId, stored, app, locale, mutate])
}
