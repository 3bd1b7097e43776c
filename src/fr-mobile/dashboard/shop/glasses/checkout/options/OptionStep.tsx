import type { ReactNode } from 'react'
import { SelectOptionItem, Text, VStack } from '@/design-system'
import { StepPage } from '@/shared/common-mobile/screens/StepPage'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { useT } from '../../../../../typed'
import { CheckoutValues } from '../CheckoutValues'

interface Props {
  /** Ends the keys of its texts. */
  option: 'blueFilterOption' | 'clipOnOption'
  /** What analytics calls the choice. */
  buttonName: string
  /** Between the title and the choice. */
  children: ReactNode
  onProcess(selected: boolean): void
}

/** Asks for a yes or a no, which leads on at once. */
export function OptionStep({ option, buttonName, children, onProcess }: Props) {
  const t = useT()
  const { trackEvent } = useTracking()
  const choose = (selected: boolean) => () => {
    trackEvent({
      name: 'button_clicked',
      properties: { name: buttonName, selected: selected ? 'true' : 'false' },
    })
    onProcess(selected)
  }
  return (
    <StepPage
      navTitle={t('kivoShop:checkout.title')}
      title={t(`eyewear:checkout.options.${option}.title`)}
      header={<CheckoutValues />}
    >
      <VStack gap="$px16" sx={{ marginBottom: '$px8' }}>
        {children}
        <Text color="grey700">{t(`eyewear:checkout.options.${option}.info`)}</Text>
      </VStack>
      <SelectOptionItem
        title={t(`eyewear:checkout.options.${option}.selectedText`)}
        subtitle={t(`eyewear:checkout.options.${option}.selectedSubtext`)}
        onPress={choose(true)}
      />
      <SelectOptionItem
        title={t(`eyewear:checkout.options.${option}.unselectedText`)}
        onPress={choose(false)}
      />
    </StepPage>
  )
}
