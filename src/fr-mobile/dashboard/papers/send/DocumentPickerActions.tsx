import { Action, Box, Loader, Screen, VStack, type Sx } from '@/design-system'
import { keepCallbacks } from '@/shared/common-mobile/navigation/callbacks'
import { usePickers } from '@/shared/common-mobile/papers/choosing/usePickers'
import { MAX_FILE_MEGABYTES } from '@/shared/common-mobile/papers/sending/checkFile'
import { useT } from '../../../typed'
import type { OnDocumentPicked, ScannerParams, ScannerSettings } from './feature'
import { Sources } from './sources'

interface Props extends ScannerSettings {
  onDocumentPicked: OnDocumentPicked
  /** Stands first in the list. */
  documentSource?: Sources
  /** While the caller works on the picked file. */
  isBusy?: boolean
  onSourceSelected?(source: Sources): void
  onOpenScanner(params: ScannerParams): void
  onClose(): void
}

/** The whole page on which a member chooses between the camera, a photo and a file. */
export function DocumentPickerActions(props: Props) {
  const { documentScanEnabled = true, cameraFrontEnabled = false, documentCounts, onDocumentPicked } = props
  const t = useT()
  const { isBusy: isPicking, pickPhoto, pickDocument } = usePickers()
  const isBusy = isPicking || props.isBusy

  const actions = [
    {
      source: documentScanEnabled ? Sources.Scan : Sources.Camera,
      emoji: 'camera',
      title: t('app:uploadDocumentModal.cta.camera'),
      open: () =>
        props.onOpenScanner({
          documentScanEnabled,
          cameraFrontEnabled,
          documentCounts,
          callbacks: keepCallbacks({ onDocumentPicked }),
        }),
    },
    {
      source: Sources.Picture,
      emoji: 'framed_picture',
      title: t('app:uploadDocumentModal.cta.photo'),
      open: () => pickPhoto((file) => onDocumentPicked(file, Sources.Picture)),
    },
    {
      source: Sources.Document,
      emoji: 'file_folder',
      title: t('app:uploadDocumentModal.cta.document.label'),
      subtitle: t('app:uploadDocumentModal.cta.document.subLabel', { megabytes: MAX_FILE_MEGABYTES }),
      open: () => pickDocument((file) => onDocumentPicked(file, Sources.Document)),
    },
  ].sort((a, b) => Number(b.source === props.documentSource) - Number(a.source === props.documentSource))

  const title = t(`app:uploadDocumentModal.title.${documentCounts ? 'page' : 'document'}`)
  return (
    <Screen.Container backgroundColor="white">
      <Screen.Nav title={title} leftItem={<Screen.BackButton visual="Close" onPress={props.onClose} />} />
      <Screen.ScrollView>
        <Screen.Title title={title} subtitle={t('app:uploadDocumentModal.subtitle')} />
        <Screen.Wrapper>
          <VStack gap="$px8">
            {actions.map(({ source, emoji, open, ...texts }) => (
              <Action
                key={source}
                {...texts}
                decorProps={{ type: 'emoji', visual: emoji }}
                onPress={() => {
                  if (isBusy) return
                  props.onSourceSelected?.(source)
                  void open()
                }}
              />
            ))}
          </VStack>
        </Screen.Wrapper>
      </Screen.ScrollView>
      {isBusy && (
        <Box sx={waiting}>
          <Loader color="brand" />
        </Box>
      )}
    </Screen.Container>
  )
}

const waiting: Sx = {
  position: 'absolute',
  top: '50%',
  left: '50%',
  width: 100,
  height: 100,
  margin: -50,
  alignItems: 'center',
  justifyContent: 'center',
  borderRadius: '$px12',
  borderWidth: 1,
  borderColor: 'grey400',
  backgroundColor: 'rgba(0, 0, 0, 0.2)',
}
