import { useEffect, useState, type ReactNode } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { useRawApi } from '@/api-sdk/core'
import { Box, Button, Emoji, Loader, Text, type Sx } from '@/design-system'
import { Image, type ImageProps } from '@/platform/Image'
import { files } from '@/platform/files'
import { PdfView } from '@/platform/PdfView'
import type { Size } from '@/platform/pictureSize'
import { ZoomView } from '@/platform/ZoomView'
import { parseMimeType } from '@/foundation/files'
import { forgetCopy, localCopy } from './localCopy'
import { useT } from './typed'
import { ZoomButtons } from './ZoomButtons'

export interface DocumentPreviewProps {
  /** A local address, a web address or a path of the API. What isn't local is downloaded. */
  fileUri: string
  /** A MIME type. Without it, that of the address's extension. */
  documentType?: string | null
  unsupportedDocTypeErrorMessage?: string
  /** In place of the document, which isn't read yet. */
  showSpinner?: boolean
  imageContentFit?: ImageProps['contentFit']
  onImageLoad?(event: { source: Size }): void
  style?: StyleProp<ViewStyle>
  /** Below the document. */
  children?: ReactNode
}

/** A picture or a PDF that can be zoomed. Fills its parent. */
export function DocumentPreview({ showSpinner, style, children, ...document }: DocumentPreviewProps) {
  const t = useT()
  const [attempt, setAttempt] = useState(0)
  const type = document.documentType || parseMimeType(document.fileUri) || ''
  const unsupported = document.unsupportedDocTypeErrorMessage ?? t('commonMobile:documentPreview.unsupported')

  function retry() {
    forgetCopy(document.fileUri)
    setAttempt(attempt + 1)
  }

  function content() {
    if (showSpinner) return <Spinner />
    if (type !== 'application/pdf' && !type.startsWith('image/')) return <Notice message={unsupported} />
    return (
      <Document key={`${attempt} ${document.fileUri}`} {...document} documentType={type} onRetry={retry} />
    )
  }

  return (
    <Box sx={{ flex: 1 }} style={style}>
      <Box sx={{ flex: 1, minHeight: 200, overflow: 'hidden', backgroundColor: 'grey100' }}>{content()}</Box>
      {children}
    </Box>
  )
}

function Document(props: DocumentPreviewProps & { onRetry(): void }) {
  const { fileUri, documentType, imageContentFit = 'contain', onImageLoad, onRetry } = props
  const t = useT()
  const api = useRawApi()
  const [uri, setUri] = useState<string>()
  const [status, setStatus] = useState<'loading' | 'shown' | 'notLoaded' | 'unreadable'>('loading')
  const [zoom, setZoom] = useState(1)

  useEffect(() => {
    localCopy(api, fileUri, documentType)
      .then(files.displayUri)
      // The server may leave out a document's address.
      .then((address) => (address ? setUri(address) : setStatus('notLoaded')))
      .catch(() => setStatus('notLoaded'))
  }, [api, fileUri, documentType])

  if (status === 'notLoaded' || status === 'unreadable')
    return (
      <Notice message={t(`commonMobile:documentPreview.${status}`)}>
        <Button variant="secondary" onPress={onRetry}>
          {t('commonMobile:documentPreview.retry')}
        </Button>
      </Notice>
    )
  if (!uri) return <Spinner />

  const zoomable = { zoom, onZoom: setZoom, label: t('commonMobile:documentPreview.label') }
  const onError = () => setStatus('unreadable')
  return (
    <>
      {documentType === 'application/pdf' ? (
        <PdfView {...zoomable} uri={uri} onLoad={() => setStatus('shown')} onError={onError} />
      ) : (
        <ZoomView {...zoomable}>
          {(size) => (
            <Image
              source={uri}
              style={size}
              contentFit={imageContentFit}
              cachePolicy="none"
              allowDownscaling={false}
              accessibilityLabel={t('commonMobile:documentPreview.picture')}
              onLoad={({ source: { width, height } }) => {
                setStatus('shown')
                onImageLoad?.({ source: { width, height } })
              }}
              onError={onError}
            />
          )}
        </ZoomView>
      )}
      {status === 'shown' ? <ZoomButtons zoom={zoom} onZoom={setZoom} /> : <Spinner />}
    </>
  )
}

const centred: Sx = { alignItems: 'center', justifyContent: 'center' }

const Spinner = () => (
  <Box sx={{ ...centred, position: 'absolute', inset: 0 }}>
    <Loader color="brand" />
  </Box>
)

const Notice = ({ message, children }: { message: string; children?: ReactNode }) => (
  <Box sx={{ ...centred, flexGrow: 1, gap: '$px16', padding: '$px24' }}>
    <Emoji visual="page_facing_up" size="size40" />
    <Text role="alert" color="grey700" textAlign="center">
      {message}
    </Text>
    {children}
  </Box>
)
