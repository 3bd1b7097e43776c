/*
 * Flattens the sample professionals into search records, one for each place where they practise.
 * Some records are then repeated under another `objectID`, and a store is added by hand. The words
 * of a speciality are copied into its records, so that a search for them finds the professional.
 */
import { sampleProfessionals } from '../fr/professionals/sampleProfessionals'
import { SPECIALITIES } from '../fr/professionals/specialities'

/**
 * Gives an empty list when no speciality has that id.
 */
const wordsFor = (specialityId?: string) =>
  Object.values(SPECIALITIES).flatMap(({ id, shortLabel, keywords }) =>
    id === specialityId ? [shortLabel, ...keywords] : [],
  )

/**
 * Someone with three places becomes three records that share `health_professional_id` and differ
 * in `objectID`; someone without a place gets none. A missing review leaves the rating null, but
 * the count and traits undefined.
 */
const places = sampleProfessionals()
  .filter(({ isTombstoned }) => !isTombstoned)
  .flatMap(({ id, name, gender, placeOfPractices }) =>
    placeOfPractices.map((place) => ({
      objectID: place.id,
      health_professional_id: id,
      health_professional_place_of_practice_id: place.id,
      display_name: name,
      gender,
      emoji: place.emoji,
      executant_speciality_id: place.executantSpecialityId,
      executant_speciality_label: place.executantSpecialityLabel,
      keywords: wordsFor(place.executantSpecialityId),
      street: place.street,
      city: place.city,
      postal_code: place.postalCode,
      sector: place.sector,
      optam: place.optam,
      reimbursement_is_based_on_optam_and_sector: place.reimbursementIsBasedOnOptamAndSector,
      _geoloc: place.geoloc,
      review_completed_count: place.review?.completedCount,
      review_rating: place.review?.rating ?? null,
      review_traits: place.review?.traits,
    })),
  )

// The real index holds some professionals twice.
const twins = places
  .filter((place) => place.health_professional_id === 6011)
  .map((place) => ({ ...place, objectID: `${place.objectID}-twin` }))

/**
 * The store takes its label and keywords from this speciality, so both stay in step with the
 * shared table.
 */
const { optician } = SPECIALITIES

/** A store of the optical network has no professional's record. */
const partnerStore = {
  objectID: 'store-1',
  display_name: 'Krys Bellecour',
  executant_speciality_label: optician.label,
  keywords: wordsFor(optician.id),
  finess: '690000001',
  street: '6 place Bellecour',
  city: 'Lyon',
  postal_code: '69002',
  phone: '0465710007',
  email: 'bellecour@example.test',
  emoji: '👓',
  _geoloc: { lat: 45.7578, lng: 4.832 },
  review_rating: null,
}

/** One record for each place of practice. */
export const professionalIndex = {
  records: [...places, ...twins, partnerStore],
  searchable: ['display_name', 'executant_speciality_label', 'keywords'],
}
