import { Text } from '@/design-system'
import { InlineLink } from '@/shared/common-mobile/screens/InlineLink'
import { useT, type ClinicTextKey } from '../typed'
import { useNavigateToPrivacyPolicy } from './useNavigateToPrivacyPolicy'

interface Props {
  textKey: Extract<ClinicTextKey, `consent:${string}.tos.${string}`>
  submitCta?: string
  onOpenDetails(): void
}

export function ConsentTerms({ textKey, submitCta, onOpenDetails }: Props) {
  const t = useT()
  const links = {
    learnMoreLink: <InlineLink size="size12" onPress={useNavigateToPrivacyPolicy()} />,
    consentLink: <InlineLink size="size12" onPress={onOpenDetails} />,
  }
  return (
    <Text size="size12" color="grey700" textAlign="center">
      {t.rich(textKey, links, { submitCta })}
    </Text>
  )
}
