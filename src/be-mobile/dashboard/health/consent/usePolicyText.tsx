import type { TextSize } from '@/design-system'
import { useClinicConfigurationContext } from '@/shared/clinic/ClinicConfiguration'
import { InlineLink } from '@/shared/common-mobile/screens/InlineLink'
import { useT } from '../../../typed'

export function usePolicyText(size: TextSize) {
  const t = useT()
  const { navigateToPrivacyPolicy } = useClinicConfigurationContext()
  return t.rich('app:consent.shared.policy', {
    link: <InlineLink size={size} onPress={navigateToPrivacyPolicy} />,
  })
}
