import type { PlaceOfPractice } from '@/api-sdk/fr/records/healthProfessional'
import { ListItem } from '@/design-system'
import { createDate } from '@/foundation/dates'
import { useNow } from '@/foundation/today'
import { useT } from '../../../../typed'
import {
  AVAILABILITIES,
  getNextAvailabilityKey,
  getNextAvailableTime,
  hasKnownOpeningTimes,
} from './openingTimes'
import { OpeningTimeSchedule } from './OpeningTimeSchedule'

export function HealthProfessionalOpeningTime({ openTimes }: Pick<PlaceOfPractice, 'openTimes'>) {
  const t = useT()
  const now = createDate(useNow())
  const next = getNextAvailableTime(openTimes, now)
  const isKnown = hasKnownOpeningTimes(openTimes)
  return (
    <>
      {next && (
        <ListItem
          decorProps={{ type: 'icon', visual: 'TimeSimple', size: 'size32' }}
          title={t(
            `app:healthProfessionalOpeningTime.title.openingType.${AVAILABILITIES[next.availabilityType].text}`,
          )}
          subtitle={t(`app:healthProfessionalOpeningTime.subtext.${getNextAvailabilityKey(next, now)}`, {
            startTime: next.startTime,
            endTime: next.endTime,
            dayName: t(`app:dayOfWeek.fullName.${next.day}`),
          })}
        />
      )}
      <ListItem
        decorProps={{ type: 'icon', visual: 'Calendar', size: 'size32' }}
        title={t(`app:healthProfessionalOpeningTime.title.listItem.${isKnown ? 'known' : 'unknown'}`)}
      />
      {openTimes && isKnown && <OpeningTimeSchedule openTimes={openTimes} />}
    </>
  )
}
