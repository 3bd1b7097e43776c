import { ListItem } from '@/design-system'
import type { InfoRowProps } from '@/shared/common-mobile/personal-info/InfoRow'
import { useT } from '../../../typed'

export function DependentPersonalInfoRow({ label, value, onPressEdit }: InfoRowProps) {
  const t = useT()
  const edit = t('userProfile:profile.personalInfo.view.edit')
  return (
    <ListItem
      title={label}
      subtitle={value}
      optionProps={onPressEdit && { type: 'text', text: edit, size: 'size14', color: 'action500' }}
      onPress={onPressEdit}
    />
  )
}
