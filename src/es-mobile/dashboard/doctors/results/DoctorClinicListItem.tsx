/*
 * Draws one search result as a pressable row: name and emoji, then up to two lines of text and, if
 * asked for, a booking tag. The caller decides about the tag, as nothing here looks at the
 * result's bookable activities.
 */
import type { DoctorSearchResult } from '@/api-sdk/es/doctorRecords'
import { ListItem, Tag, Text, VStack } from '@/design-system'
import { useT } from '../../../typed'
import {
  getClinicName,
  getDisplayableAddress,
  getDoctorEmoji,
  joinPresent,
  useDoctorNameFormatter,
} from './presentation'
import { specialtiesOf } from '../specialties/specialties'

interface Props {
  doctorSearchResult: DoctorSearchResult
  hasOnlineBooking?: boolean
  onPress(): void
}

export function DoctorClinicListItem({ doctorSearchResult: result, hasOnlineBooking, onPress }: Props) {
  const t = useT()
  const { format } = useDoctorNameFormatter()
  // Without a professional name the title already falls back to the clinic's name, so it isn't
  // repeated below.
  const clinic = !!result.professionalName && getClinicName(result)
  // A line that comes out empty is filtered out before drawing.
  const lines = [joinPresent([specialtiesOf(result, t), clinic], ' • '), getDisplayableAddress(result)]
  return (
    <ListItem
      title={format(result)}
      decorProps={{ type: 'emoji', visual: getDoctorEmoji(result), size: 'size32' }}
      subtitleView={
        <VStack sx={{ alignItems: 'flex-start' }}>
          {lines.filter(Boolean).map((line) => (
            <Text key={line} size="size14" color="grey700" numberOfLines={2}>
              {line}
            </Text>
          ))}
          {hasOnlineBooking && (
            <Tag highContrast color="action">
              {t('app:booking.tag')}
            </Tag>
          )}
        </VStack>
      }
      onPress={onPress}
    />
  )
}
