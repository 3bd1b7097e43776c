import { Image } from 'react-native'
import {
  BaseText,
  Box,
  canThumbnail,
  Card,
  colors,
  DocumentUpload,
  HStack,
  Icon,
  IconButton,
  Loader,
  PressArea,
  ProgressBar,
  type Color,
  type Sx,
} from '@/design-system'
import type { LocalFile } from '@/platform/files'
import { keepCallbacks } from '@/shared/common-mobile/navigation/callbacks'
import { useDisplayUri } from '@/shared/common-mobile/pictures/useDisplayUri'
import { formatPercentage } from '@/foundation/money'
import { useOpen, useT } from '../../../typed'
import { UploadStatus } from './loadedDocuments'
import { PagePile, PILE_WIDTH } from './PagePile'

interface Props {
  title?: string | null
  subtitle?: string
  isDocumentLoaded: boolean
  imageURL?: string
  /** Drawn as a pile of paper, in place of the small picture. */
  pages?: { fileUri: string }[]
  /** In place of opening the picker. */
  onDocumentUploadStart?(): void
  /** The picker stays open: navigate from here. */
  onDocUploaded?(file: LocalFile): void
  onPress?(imageURL: string): void
  onClose?(): void
  loading?: boolean
  /** From 0 to 1, while the file is on its way. */
  progress?: number
  uploadStatus?: UploadStatus
}

/** The card of one expected document: an invitation to pick it, then the picked file. */
export function CustomDocumentUpload(props: Props) {
  const { subtitle, imageURL, onDocumentUploadStart, onDocUploaded } = props
  const t = useT()
  const open = useOpen()
  const title = props.title || t('frShared:postCareActionsScreenV2.summaryUploadDoc.noName')
  if (props.isDocumentLoaded) return <LoadedCard {...props} title={title} />

  const callbacks = keepCallbacks({
    handleUpload: ({ fileName, fileUri, mimeType }: LocalFile) =>
      onDocUploaded?.({ fileName, fileUri, mimeType }),
  })
  const pick = onDocumentUploadStart ?? open('UploadDocument', { callbacks })
  return <DocumentUpload title={title} subtitle={subtitle} imageURL={imageURL} onPress={() => pick?.()} />
}

const SUBTITLE_COLORS: Record<UploadStatus, Color> = {
  notUploaded: 'grey700',
  success: 'positive700',
  error: 'negative700',
  known: 'negative700',
}

const SIDE = 40
const GAP = 16
const summarySx: Sx = { flex: 1, flexDirection: 'row', alignItems: 'center', gap: GAP, minHeight: 44 }

function LoadedCard(props: Props & { title: string }) {
  const {
    title,
    subtitle,
    imageURL,
    onPress,
    onClose,
    loading,
    progress,
    uploadStatus = UploadStatus.NotUploaded,
  } = props
  const t = useT()
  const summary = (
    <>
      {props.pages ? <PagePile pages={props.pages} /> : <Thumbnail fileUri={imageURL} />}
      <Box sx={{ flex: 1 }}>
        <BaseText weight="medium" numberOfLines={1}>
          {title}
        </BaseText>
        {subtitle ? (
          <BaseText size="size14" color={SUBTITLE_COLORS[uploadStatus]}>
            {subtitle}
          </BaseText>
        ) : null}
      </Box>
    </>
  )
  return (
    <Card>
      <HStack gap="$px8" sx={{ alignItems: 'center' }}>
        {onPress && imageURL ? (
          <PressArea sx={{ ...summarySx, pressStyle: { opacity: 0.6 } }} onPress={() => onPress(imageURL)}>
            {summary}
          </PressArea>
        ) : (
          <Box sx={summarySx}>{summary}</Box>
        )}
        {progress !== undefined && (
          <BaseText aria-hidden size="size14" color="grey700">
            {formatPercentage(progress, 0)}
          </BaseText>
        )}
        {uploadStatus === UploadStatus.Success && (
          <Icon visual="RoundedCheck" size="size24" variant="positive" />
        )}
        {onClose && (
          <IconButton
            variant="secondary"
            visual="Trash"
            accessibilityLabel={t('frShared:customDocumentUpload.remove', { title })}
            onPress={() => onClose()}
          />
        )}
        {loading && <Loader />}
      </HStack>
      {progress !== undefined && (
        <ProgressBar
          size="sm"
          color="action"
          progress={progress}
          aria-label={title}
          style={{ marginLeft: (props.pages ? PILE_WIDTH : SIDE) + GAP, marginTop: props.pages ? -4 : 8 }}
        />
      )}
    </Card>
  )
}

const square = { width: SIDE, height: SIDE }
const picture = { ...square, borderRadius: 8, borderWidth: 1, borderColor: colors.grey200 }

function Thumbnail({ fileUri }: { fileUri?: string }) {
  return (
    <Box aria-hidden sx={{ ...square, alignItems: 'center', justifyContent: 'center' }}>
      {fileUri && canThumbnail(fileUri) ? (
        <Picture fileUri={fileUri} />
      ) : (
        <Icon visual={fileUri ? 'Document' : 'Plus'} size="size32" variant="blue-to-pink" />
      )}
    </Box>
  )
}

function Picture({ fileUri }: { fileUri: string }) {
  const { uri } = useDisplayUri(fileUri)
  return uri ? <Image source={{ uri }} style={picture} /> : null
}
