import { Action, type ListItemProps } from '@/design-system'
import { useT } from '../../../../typed'

/** What can no longer change loses its link. */
export function AnswerTile({ onChange, ...row }: ListItemProps & { onChange?: () => void }) {
  const t = useT()
  const text = t('frShared:postCareActionsScreenV2.summaryUploadDoc.change')
  return (
    <Action
      {...row}
      onPress={onChange}
      optionProps={onChange && { type: 'text', text, size: 'size14', weight: 'medium', color: 'action500' }}
    />
  )
}
