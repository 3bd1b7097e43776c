/*
 * Stands between a team query and the screens that list the team. LoadedTeam hands the data to its
 * children, under a notice with a retry if the team is incomplete, and leaves the case without
 * data to MissingTeam.
 */
import type { ReactNode } from 'react'
import type { MedicalAdmin } from '@/api-sdk/clinic/records'
import { Alert, Box, Button } from '@/design-system'
import { IncompleteNotice } from '@/shared/common-mobile/screens/IncompleteNotice'
import { LoadingRows } from '@/shared/common-mobile/screens/LoadingList'
import { useT as useShellT } from '@/shared/common-mobile/typed'
import { useT } from '../typed'
import type { useMedicalTeam } from './useMedicalTeam'

type Team = ReturnType<typeof useMedicalTeam>

/** Draws its children once the team is there. Until then it shows grey shapes, or the failure with a retry. */
export function LoadedTeam({
  team,
  children,
}: {
  team: Team
  children(medicalAdmins: MedicalAdmin[]): ReactNode
}) {
  // Only missing data leads here. An empty team is still an array, so it reaches the children, and
  // data already there stays on screen during a refetch.
  if (!team.data) return <MissingTeam team={team} />
  return (
    <>
      {team.isIncomplete && (
        <Box sx={{ paddingHorizontal: '$px16' }}>
          <IncompleteNotice onRetry={team.refetch} />
        </Box>
      )}
      {children(team.data)}
    </>
  )
}

export function MissingTeam({ team }: { team: Team }) {
  const t = useT()
  const shellT = useShellT()
  // Fetching is tested first, so that pressing retry swaps the alert for the grey shapes. A query
  // that has neither started nor failed also counts as loading.
  if (team.isFetching || !(team.isError || team.isIncomplete))
    return (
      <Box sx={{ paddingHorizontal: '$px16' }}>
        <LoadingRows picture={40} />
      </Box>
    )
  return (
    <Alert
      variant="negative"
      description={t('medicalChat:medicalTeam.failed')}
      sx={{ marginHorizontal: '$px16' }}
    >
      <Button size="sm" onPress={() => void team.refetch()}>
        {shellT('app:cta.retry')}
      </Button>
    </Alert>
  )
}
