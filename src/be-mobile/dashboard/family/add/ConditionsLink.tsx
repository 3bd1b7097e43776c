import { Paragraph } from '@/design-system'
import { InlineLink } from '@/shared/common-mobile/screens/InlineLink'
import { useOpen, useT } from '../../../typed'

export function ConditionsLink() {
  const t = useT()
  const open = useOpen()
  return (
    <Paragraph size="size16">
      {t.rich('app:profile.addDependent.home.conditions', {
        link: <InlineLink onPress={open('AddDependentConditions')} />,
      })}
    </Paragraph>
  )
}
