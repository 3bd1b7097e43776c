/** Stored as true while the tab tells of an appointment that others have cancelled or moved. */
export const HAS_APPOINTMENT_NEWS = 'HAS_APPOINTMENT_NEWS'
