// What a member asks of the booking service. Its records are in bookingRecords.ts.
export * from './bookingPrices'
export * from './bookingSessions'
export * from './bookingSlots'
