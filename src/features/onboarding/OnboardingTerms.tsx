import type { ReactNode } from 'react'
import { Box, Text } from '@/design-system'
import type { Tags } from '@/foundation/texts'
import { NumberedItem } from './NumberedItem'
import { StepForm } from './StepForm'
import { useT } from './typed'

const texts = 'onboardingFeature:employeeOnboardingTermsScreen'

interface Props {
  /** What stands for "healthNoticeLink", "coverageTableLink", "healthDueLink" and "termsLink". */
  components: Tags
  navRightItem?: ReactNode
  progress?: boolean
  apiError?: ReactNode
  onSubmit(): void
  /** What else one agrees to, from the number 4 on. */
  children?: ReactNode
}

export function OnboardingTerms({ components, children, ...step }: Props) {
  const t = useT()
  return (
    <StepForm emoji="🧐" title={t(`${texts}.title`)} cta={t(`${texts}.cta`)} {...step}>
      <Text color="grey800">{t(`${texts}.introduction`)}</Text>
      <Box>
        <NumberedItem
          number={1}
          title={t.rich(`${texts}.items.notice.title.healthOnly`, components)}
          subtitle={t.rich(`${texts}.items.notice.subtitle`, components)}
        />
        <NumberedItem number={2} title={t.rich(`${texts}.items.due.title.healthOnly`, components)} />
        <NumberedItem number={3} title={t.rich(`${texts}.items.terms.title`, components)} />
        {children}
      </Box>
      <Text color="grey800">{t(`${texts}.accurateInformation`)}</Text>
    </StepForm>
  )
}
