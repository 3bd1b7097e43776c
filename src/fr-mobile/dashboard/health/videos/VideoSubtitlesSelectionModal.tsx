import { BottomSheet } from '@/design-system'
import { ChoiceList } from '@/shared/common-mobile/screens/ChoiceList'
import { useT } from '../../../typed'
import type { SubtitleChoice } from './subtitleChoices'

interface Props {
  isVisible: boolean
  choices: readonly SubtitleChoice[]
  /** The address of their file. Without one they are off. */
  selectedSubtitles: string | undefined
  onChangeSelectedSubtitles(uri: string | undefined): void
  onClose(): void
}

/** It stays open after a choice, which shows in the film at once. */
export function VideoSubtitlesSelectionModal({
  isVisible,
  choices,
  selectedSubtitles,
  onChangeSelectedSubtitles,
  onClose,
}: Props) {
  const t = useT()
  const title = t('commonMobile:video.subtitlesSelectionModal.title')
  return (
    <BottomSheet.Modal visible={isVisible} title={title} closeButton="close" onClose={onClose}>
      <ChoiceList
        label={title}
        choices={[
          { value: '', title: t('commonMobile:video.subtitlesSelectionModal.deactivated') },
          ...choices.map(({ locale, uri }) => ({
            value: uri,
            title: t.fromServer(`app:localeHelpers.locale.${locale}`) ?? locale,
          })),
        ]}
        chosen={selectedSubtitles ?? ''}
        onChoose={(uri) => onChangeSelectedSubtitles(uri || undefined)}
      />
    </BottomSheet.Modal>
  )
}
