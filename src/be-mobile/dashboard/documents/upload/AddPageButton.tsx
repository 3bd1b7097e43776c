import { Button } from '@/design-system'
import type { LocalFile } from '@/platform/files'
import { useT } from '../../../typed'
import { usePickDocument } from './usePickDocument'

interface Props {
  /** Of the paper. */
  title: string
  file: LocalFile
  disabled?: boolean
  onConfirmed(file: LocalFile): void
}

/** The server takes one file of each kind, so a second receipt joins the first as a page of it. */
export function AddPageButton({ title, file, disabled, onConfirmed }: Props) {
  const t = useT()
  const pickDocument = usePickDocument()
  return (
    <Button
      variant="plain"
      size="sm"
      icon="Plus"
      disabled={disabled}
      onPress={() => pickDocument(title, onConfirmed, [file])}
    >
      {t('app:documentUpload.addPageButton')}
    </Button>
  )
}
