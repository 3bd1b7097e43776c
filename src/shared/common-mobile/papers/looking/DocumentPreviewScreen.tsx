import type { ScreenProps } from '../../app/feature'
import { DocumentPage } from './DocumentPage'
import type { DocumentPreviewRoutes } from './feature'
import { useT } from './typed'

export default function DocumentPreviewScreen({
  route,
}: ScreenProps<DocumentPreviewRoutes, 'DocumentPreview'>) {
  const t = useT()
  return (
    <DocumentPage {...route.params} title={route.params.title || t('commonMobile:documentPreview.title')} />
  )
}
