import type { MedicalConversationData } from '@/api-sdk/clinic/records'
import { listedSoFar } from '@/api-sdk/core'
import { Avatar, BaseText, Box, HStack, Icon, ListItem, type ListItemProps } from '@/design-system'
import { useNow } from '@/foundation/today'
import { useClinicConfigurationContext } from '../ClinicConfiguration'
import { professionalOf } from '../conversation/professional'
import { prettyRelativeDate } from '../dates'
import { portraitUri } from '../portraitUri'
import { getConversationSpecialtyName } from '../team/names'
import { useMedicalTeam } from '../team/useMedicalTeam'
import { useT } from '../typed'
import { isUnseen } from './conversationRules'
import { getPreviewVisual, usePreviewText } from './preview'

interface Props extends Pick<ListItemProps, 'onPress' | 'onLongPress'> {
  conversation: MedicalConversationData
  /** How many lines of the newest message are shown. */
  previewLines?: number
}

export function ConversationRow({ conversation, previewLines = 1, ...presses }: Props) {
  const t = useT()
  const now = useNow()
  const { specialty, lastMessageTime, medicalConversationParts } = conversation
  const newest = medicalConversationParts.at(-1)
  const preview = usePreviewText(newest)
  const visual = newest && getPreviewVisual(newest)
  const title = getConversationSpecialtyName(specialty, t)
  const date = lastMessageTime && prettyRelativeDate(lastMessageTime, now)
  const isNew = isUnseen(conversation)

  const lines = (
    <>
      <HStack
        sx={{ alignItems: 'baseline', justifyContent: 'space-between', flexWrap: 'wrap', columnGap: 8 }}
      >
        <BaseText weight="medium" color="grey900">
          {title}
        </BaseText>
        <BaseText size="size12" color="grey700">
          {date}
        </BaseText>
      </HStack>
      <HStack gap="$px4" sx={{ alignItems: 'center', minHeight: 20 }}>
        {visual && <Icon visual={visual} size="size16" color="grey700" />}
        <BaseText
          size="size14"
          weight={isNew ? 'medium' : 'regular'}
          color={isNew ? 'grey900' : 'grey700'}
          numberOfLines={previewLines}
          sx={{ flex: 1 }}
        >
          {preview}
        </BaseText>
        {isNew && <Box role="img" aria-label={t('medicalChat:conversationList.unseen')} sx={dot} />}
      </HStack>
    </>
  )
  return (
    <ListItem
      {...presses}
      decorProps={{ type: 'custom', component: <Portrait conversation={conversation} /> }}
      subtitleView={lines}
      hideCaret
    />
  )
}

/** The professional who wrote last, or the chat's sign while there is none. */
function Portrait({ conversation }: Pick<Props, 'conversation'>) {
  const team = useMedicalTeam(useClinicConfigurationContext().app)
  const uri = portraitUri(professionalOf(conversation, listedSoFar(team.data)))
  return (
    <Box sx={{ width: 40, height: 40, alignItems: 'center', justifyContent: 'center' }}>
      {uri ? <Avatar imageURL={uri} /> : <Icon visual="MedicalChat" size="size32" />}
    </Box>
  )
}

const dot = { width: 10, height: 10, borderRadius: 5, backgroundColor: 'negative500' } as const
