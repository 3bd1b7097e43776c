import { ParagraphNext } from '@/design-system'
import { StepPage } from '@/shared/common-mobile/screens/StepPage'
import { useT } from '../../../typed'

/** For a household that Kivo covers no more: neither its cards nor a request would pay the hospital. */
export function NoCover() {
  const t = useT()
  return (
    <StepPage title={t('app:hospitalPecRequest.noCover.title')}>
      <ParagraphNext>{t('app:hospitalPecRequest.noCover.message')}</ParagraphNext>
    </StepPage>
  )
}
