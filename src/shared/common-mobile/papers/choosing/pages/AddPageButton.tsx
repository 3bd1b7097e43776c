import { Button } from '@/design-system'
import { useT } from './typed'

interface Props {
  disabled?: boolean
  /** Starts picking with the paper's file among the previous pages. */
  onPress(): void
}

/** The server takes one file of each kind, so a second receipt joins the first as a page of it. */
export function AddPageButton(props: Props) {
  const t = useT()
  return (
    <Button variant="plain" size="sm" icon="Plus" {...props}>
      {t('app:documentUpload.addPageButton')}
    </Button>
  )
}
