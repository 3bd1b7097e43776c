import { ListItem } from '@/design-system'
import { useGetUserInsuranceProduct } from '../../../member/enrollments'
import { useOpen, useT } from '../../../typed'

/** Whoever falls ill abroad has to call before they pay. Nothing without a health product, which includes it. */
export function TravelAssistanceRow() {
  const t = useT()
  const open = useOpen()
  const { product } = useGetUserInsuranceProduct()
  if (!product) return null
  return (
    <ListItem
      title={t('app:travelAssistance.title')}
      subtitle={t('app:travelAssistance.callFirst')}
      decorProps={{ type: 'emoji', visual: '🌎', size: 'size32' }}
      onPress={open('TravelAssistance')}
    />
  )
}
