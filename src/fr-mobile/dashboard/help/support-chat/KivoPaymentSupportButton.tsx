import { Box } from '@/design-system'
import { useT } from '../../../typed'
import { ContactUsLink } from './ContactUsLink'

export function KivoPaymentSupportButton() {
  const t = useT()
  return (
    <Box sx={{ alignItems: 'center' }}>
      <ContactUsLink
        display="double-question-mark"
        page="kivo_pay"
        title={t('app:kivoPaySupport.cta.title')}
        actionTitle={t('app:kivoPaySupport.cta.action')}
      />
    </Box>
  )
}
