import type { CareActInfo } from '@/api-sdk/be/records/careEvent'
import { Alert, Box, Emoji, Li, Strong, Ul } from '@/design-system'
import { useT } from '../../../typed'
import { countRefusalComments, refusalCommentsFromCareActs, refusalCommentsOfCare } from './careActs'

const capitals = { textTransform: 'uppercase' } as const

const CommentList = ({ comments }: { comments: string[] }) => (
  <Ul size="size14" indentLevel={0}>
    {comments.map((comment) => (
      <Li key={comment}>{comment}</Li>
    ))}
  </Ul>
)

/** Why parts of a care were refused. Draws nothing when none was. */
export function CareEventRefusalComments({ careActs }: { careActs: CareActInfo[] }) {
  const t = useT()
  const comments = refusalCommentsOfCare(careActs, t)
  if (!comments.length) return null
  return (
    <Alert
      variant="warning"
      icon={<Emoji visual="🚫" size="size24" />}
      title={
        <Strong size="size14" color="negative700" sx={capitals}>
          {t('app:careCaseJournal.details.commentSectionTitle')}
        </Strong>
      }
      description={<CommentList comments={comments} />}
      sx={{ marginTop: '$px24' }}
    />
  )
}

/** The same for one act. */
export function CareActRefusalComments({ careAct }: { careAct: CareActInfo }) {
  const t = useT()
  const count = countRefusalComments(careAct)
  if (!count) return null
  return (
    <Box sx={{ marginTop: '$px8' }}>
      <Strong size="size12" sx={capitals}>
        {t('app:careCaseJournal.outOfPocketDetails.commentSectionTitle', { count })}
      </Strong>
      <CommentList comments={refusalCommentsFromCareActs([careAct], t)} />
    </Box>
  )
}
