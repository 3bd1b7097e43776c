/*
 * Lists what a member can set: appearing in the league, notifications, the reminder and leaving.
 * The switches show what the player's record holds and hand each change to `SettingSwitch`, which
 * follows the promise it gets back. Whatever needs a further choice or a confirmation goes through
 * `open` to a sheet instead of being done here.
 */
import type { GamificationPlayer } from '@/api-sdk/fr/gamification'
import {
  useSetWalkLeaderboardConsentMutation,
  useSetWalkNotificationsMutation,
  useUnsetWalkLeaderboardConsentMutation,
  type WalkLeaderboard,
} from '@/api-sdk/fr/walk'
import { ListItem } from '@/design-system'
import { useWalkingChallengeContext } from '../context'
import { getDefaultLeaderboard } from '../league/defaultLeaderboard'
import { useT } from '../typed'
import { SettingSwitch } from './SettingSwitch'

type Sheet =
  | 'WalkingChallengeNotificationSettingsModal'
  | 'WalkingChallengeReminderModal'
  | 'WalkingChallengeTerminationConfirmationModal'

interface Props {
  /**
   * Consent and notifications are compared with `true`, so a missing value shows as off. Without a
   * `walkStartDate` there is nothing to leave, and that row isn't drawn.
   */
  player: GamificationPlayer
  /** Missing for whoever has no league, or no access to steps. */
  leaderboards?: readonly WalkLeaderboard[]
  open(sheet: Sheet): void
}

export function PlayerProfileSwitches({ player, leaderboards, open }: Props) {
  const t = useT()
  const { isReminderEnabled } = useWalkingChallengeContext()
  const { mutateAsync: appear } = useSetWalkLeaderboardConsentMutation()
  const { mutateAsync: disappear } = useUnsetWalkLeaderboardConsentMutation()
  const { mutateAsync: notify } = useSetWalkNotificationsMutation()
  // Used in the subtitle alone. When there is no league, or it has no name, a general sentence
  // takes its place and the switch works the same.
  const league = getDefaultLeaderboard(leaderboards)?.leagueName

  // Waits for the request, so the row can say that it is saving, and lets a refusal through to
  // `SettingSwitch`. The answer itself is dropped.
  const changeConsent = async (isWanted: boolean) => void (await (isWanted ? appear() : disappear()))
  /** Switching them off is confirmed in a sheet. */
  async function changeNotifications(isWanted: boolean) {
    // Only switching on sends something. Switching off opens the sheet and ends at once, so the
    // switch goes back to the record's value and stays on until that changes.
    if (isWanted) await notify()
    else open('WalkingChallengeNotificationSettingsModal')
  }
  return (
    <>
      <SettingSwitch
        title={t('walkingChallenge:playerSettings.league.title')}
        subtitle={
          league
            ? t('walkingChallenge:playerSettings.league.subtitleWithName', { league })
            : t('walkingChallenge:playerSettings.league.subtitle')
        }
        value={player.hasGivenConsentForWalkingLeaderboard === true}
        onChange={changeConsent}
      />
      <SettingSwitch
        title={t('walkingChallenge:playerSettings.notifications.title')}
        subtitle={t('walkingChallenge:playerSettings.notifications.subtitle')}
        value={player.hasWalkNotifications === true}
        onChange={changeNotifications}
      />
      {isReminderEnabled && (
        <ListItem
          title={t('walkingChallenge:playerSettings.reminder.title')}
          subtitle={t(`walkingChallenge:reminderModal.${player.walkReminder ?? 'unset'}`)}
          onPress={() => open('WalkingChallengeReminderModal')}
        />
      )}
      {player.walkStartDate && (
        <ListItem
          variant="negative"
          title={t('walkingChallenge:playerSettings.leave')}
          onPress={() => open('WalkingChallengeTerminationConfirmationModal')}
        />
      )}
    </>
  )
}
