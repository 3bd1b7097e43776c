import { useEffect, useState } from 'react'
import { Logger } from '@/foundation/logger'
import { languageOf, useLanguage, type TextFile } from '@/foundation/texts'
import { useT } from '../typed'
import { assistant } from './feature'

export type AssistantT = (key: keyof typeof import('./texts/fr.json')) => string

/**
 * The assistant's texts in the conversation's language; nothing while they load. Where that language is
 * missing or can't be fetched, they come in the app's.
 */
export function useAssistantT(localeForConversation: string): AssistantT | undefined {
  const t = useT()
  const language = languageOf(localeForConversation)
  const load = language === useLanguage() ? undefined : assistant.texts?.[language]
  const [loaded, setLoaded] = useState<Record<string, TextFile>>({})

  useEffect(() => {
    const keep = (texts: TextFile) => setLoaded((before) => ({ ...before, [language]: texts }))
    load?.().then(
      (file) => keep(file.default),
      (error) => {
        Logger.warn("Could not load the assistant's texts", { error, language })
        keep({})
      },
    )
  }, [load, language])

  if (!load) return t
  const texts = loaded[language]
  return texts && ((key) => texts[key] ?? t(key))
}
