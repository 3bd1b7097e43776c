import { useState } from 'react'
import type { ContentSubtitleLocale } from '@/api-sdk/content/values'
import { Screen } from '@/design-system'
import { useLanguage } from '@/foundation/texts'
import { FullScreenVideo, type FullScreenVideoProps } from '@/shared/health-content/video/FullScreenVideo'
import { subtitleChoices } from './subtitleChoices'
import { VideoSubtitlesSelectionModal } from './VideoSubtitlesSelectionModal'

interface Props extends FullScreenVideoProps {
  /** The record of the film, as far as it tells of subtitles. */
  record: { subtitles: { url: string } | null; _allSubtitlesLocales: readonly ContentSubtitleLocale[] }
  /** The button for them is there even when the film has none. */
  alwaysOffersSubtitles?: boolean
}

/** The page of a film whose subtitles can be chosen. The films speak French, so in French they start without. */
export function SubtitledVideo({ record, alwaysOffersSubtitles, ...player }: Props) {
  const language = useLanguage()
  const [subtitles, setSubtitles] = useState(language === 'fr' ? undefined : record.subtitles?.url)
  const [isChoosing, setIsChoosing] = useState(false)
  const choices = subtitleChoices(record._allSubtitlesLocales, language)
  return (
    <>
      <Screen.Container backgroundColor="black">
        <FullScreenVideo
          {...player}
          subtitlesUri={subtitles}
          settingsIcon="Subtitles"
          onSettings={choices.length || alwaysOffersSubtitles ? () => setIsChoosing(true) : undefined}
        />
      </Screen.Container>
      <VideoSubtitlesSelectionModal
        isVisible={isChoosing}
        choices={choices}
        selectedSubtitles={subtitles}
        onChangeSelectedSubtitles={setSubtitles}
        onClose={() => setIsChoosing(false)}
      />
    </>
  )
}
