import { useIsFocused } from '@react-navigation/native'
import { useEffect, useState, type ReactNode } from 'react'
import { View } from 'react-native'
import { MotionView, screenHorizontalPadding } from '@/design-system'
import { useAppSelector, useTypedDispatch } from '../../../store/hooks'
import { seeAttempt } from '@/shared/common-mobile/papers/sending/queue/attempts'
import { selectUploadOfDocument } from '../uploads/fileUploads'

const STAYS_MS = 1500
const FADES_MS = 500

/** Tints the row of a document that this phone has just sent. Once the member has seen it, it looks like any other. */
export function JustUploadedHighlight({ documentId, children }: { documentId: number; children: ReactNode }) {
  const uploadId = useAppSelector((state) => selectUploadOfDocument(state, documentId)?.id)
  return (
    <View>
      {uploadId ? <Tint key={uploadId} uploadId={uploadId} /> : null}
      {children}
    </View>
  )
}

function Tint({ uploadId }: { uploadId: string }) {
  const dispatch = useTypedDispatch()
  const isFocused = useIsFocused()
  const [isFading, setIsFading] = useState(false)

  useEffect(() => {
    if (!isFocused) return
    const timer = isFading
      ? setTimeout(() => dispatch(seeAttempt({ id: uploadId })), FADES_MS)
      : setTimeout(() => setIsFading(true), STAYS_MS)
    return () => clearTimeout(timer)
  }, [dispatch, isFocused, isFading, uploadId])

  return (
    <MotionView
      style={{
        position: 'absolute',
        inset: 0,
        marginHorizontal: -screenHorizontalPadding,
        backgroundColor: 'rgba(255, 245, 236, 1)',
        opacity: isFading ? 0 : 1,
        transitionProperty: 'opacity',
        transitionDuration: FADES_MS,
      }}
    />
  )
}
