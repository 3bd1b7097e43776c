import { A, Text } from '@/design-system'
import { OnboardingTerms } from '@/features/onboarding/OnboardingTerms'
import { useSitePages } from '@/shared/common-mobile/public-site/sitePages'
import { SavedStepScreen } from './SavedStepScreen'

// The server offers none of the three documents, so their names don't look as if they could be pressed.
const documentName = <Text weight="medium" />

export default function EmployeeOnboardingTerms() {
  const components = {
    healthNoticeLink: documentName,
    coverageTableLink: documentName,
    healthDueLink: documentName,
    termsLink: <A href={useSitePages().terms} />,
  }
  return (
    <SavedStepScreen step="EmployeeOnboardingTerms">
      {({ save, progress, apiError }) => (
        <OnboardingTerms
          {...{ components, progress, apiError }}
          onSubmit={() => save({ viewedTermsAt: new Date().toISOString() })}
        />
      )}
    </SavedStepScreen>
  )
}
