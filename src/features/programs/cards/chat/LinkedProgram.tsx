import { useEffect, type ReactNode } from 'react'
import { isApiError } from '@/api-sdk/core'
import { Box } from '@/design-system'
import { UnknownSuggestion } from '@/shared/clinic/messages/UnknownSuggestion'
import { PendingSection } from '@/shared/common-mobile/screens/PendingSection'
import { logger } from '../../logger'
import type { FullHealthProgram } from '../../program/HealthProgram'
import { useProgramPage } from '../../program/useProgramWithSlug'
import { useProgressOnThisPhone } from '../../state/useProgressOnThisPhone'

interface Props {
  slug: string | undefined
  children(program: FullHealthProgram): ReactNode
}

/** The programme that a professional's link names, once it is known how far the member is in it. */
export function LinkedProgram({ slug, children }: Props) {
  const { program, queries } = useProgramPage(slug)
  const { progress, request } = useProgressOnThisPhone(program ? [program] : [])
  const isUnknown =
    !program && (!slug || queries.some(({ error }) => isApiError(error) && error.status === 404))
  useEffect(() => {
    // The slug would tell what the conversation is about.
    if (isUnknown) logger.error('Cannot render suggestion card: Unable to find program')
  }, [isUnknown])

  if (isUnknown) return <UnknownSuggestion />
  return (
    <Box sx={{ marginRight: 36 }}>
      {program && progress === 'known' ? (
        children(program)
      ) : (
        <PendingSection queries={[...queries, request]} />
      )}
    </Box>
  )
}
