export const MEMBER_PARTICIPANT_TYPE = 'member'
const STREAM_NAME_SEPARATOR = ':'
const MEMBER_PREFIX = `${MEMBER_PARTICIPANT_TYPE}${STREAM_NAME_SEPARATOR}`

export const memberStreamName = (connectionId: string) => `${MEMBER_PREFIX}${connectionId}`

/** The member may also be in the call on a second device, or still on a line that has just dropped. */
export const isMemberStream = ({ name }: { name: string }) => name.startsWith(MEMBER_PREFIX)
