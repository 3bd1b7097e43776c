import { useState } from 'react'
import { isNetworkError, type Id, type RequestError } from '@/api-sdk/core'
import { InsuranceDocumentTypes } from '@/api-sdk/fr/enums/documents'
import { Alert, HeadingNext, ParagraphNext } from '@/design-system'
import { Button, Card, FileInputZone } from '@/design-system/web'
import { useSendGuard } from '@/foundation/useSendGuard'
import { useUploadInsuranceDocumentsMutation } from '../papers/uploadInsuranceDocuments'
import { useT } from './useT'

const DUPLICATE = 322
const MAX_BYTES = 20 * 1024 * 1024

function reasonOf(failure: unknown) {
  if (isNetworkError(failure)) return 'samplePage:offline'
  const isDuplicate = (failure as RequestError).kivocode === DUPLICATE
  return isDuplicate ? 'samplePage:papers.duplicate' : 'samplePage:failed'
}

export function Papers({ policyId }: { policyId: Id }) {
  const t = useT()
  const { mutateAsync: upload } = useUploadInsuranceDocumentsMutation()
  const { guard, isSending, failure } = useSendGuard()
  const [files, setFiles] = useState<File[]>([])
  const [refused, setRefused] = useState('')
  const [sent, setSent] = useState({ rounds: 0, count: 0 })

  const send = () =>
    guard(async () => {
      const created = await upload({ files, policyId, documentType: InsuranceDocumentTypes.Claim })
      setFiles([])
      setRefused('')
      setSent(({ rounds }) => ({ rounds: rounds + 1, count: created.length }))
    })

  return (
    <Card gap={4}>
      <HeadingNext level="h2" size="md">
        {t('samplePage:papers.title')}
      </HeadingNext>
      <ParagraphNext>{t('samplePage:papers.description')}</ParagraphNext>
      <FileInputZone
        key={sent.rounds}
        allowMultipleFiles
        disabled={isSending}
        errorMessage={refused && t('samplePage:papers.refused', { names: refused })}
        dropzoneOptions={{
          accept: { 'image/*': [], 'application/pdf': [] },
          maxSize: MAX_BYTES,
          onDrop: (_, rejections) => setRefused(rejections.map(({ file }) => file.name).join(', ')),
        }}
        onChange={setFiles}
      />
      {failure ? <Alert variant="negative" title={t(reasonOf(failure))} /> : null}
      {sent.count > 0 && !files.length && (
        <Alert isAnswer variant="positive" title={t('samplePage:papers.sent', { count: sent.count })} />
      )}
      {files.length > 0 && (
        <Button progress={isSending} onClick={send}>
          {t('samplePage:papers.cta', { count: files.length })}
        </Button>
      )}
    </Card>
  )
}
