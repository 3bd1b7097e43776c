import { ListItem } from '@/design-system'
import { useOpen, useT } from '../../../typed'

export function TravelAssistanceRow() {
  const t = useT()
  const open = useOpen()
  return (
    <ListItem
      title={t('app:travelAssistance.title')}
      decorProps={{ type: 'emoji', visual: '🌎', size: 'size32' }}
      onPress={open('TravelAssistance')}
    />
  )
}
