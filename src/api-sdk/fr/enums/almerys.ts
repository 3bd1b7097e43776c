// What the tiers-payant operator knows Kivo by. They are the same on every member's card.
export const KIVO_CARD_TELETRANSMISSION_NUMBER = '98532001'
export const KIVO_CARD_CSR_CODE = '471'
export const KIVO_CARD_CONVENTION_CODE = '01'
export const KIVO_CARD_AMC_CODE = '00471935'
