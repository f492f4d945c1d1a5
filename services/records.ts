// Records shared by the routes, the store and the stand-in marketplace.

/** What a completed sign-in or registration brings. */
export interface LoginPayload {
  token: string;
  language: 'fr' | 'fr_CH' | 'fr_BE' | 'fr_LU' | 'nl' | 'nl_NL';
  country: 'fr' | 'be' | 'ch' | 'lu' | 'nl';
  currency: '€' | 'CHF';
  id: number;
}

/** A person as screens show them. */
export interface Person {
  first_name: string;
  avatar: string | null;
}

/** A point on the map, in degrees. */
export interface Location {
  latitude: number;
  longitude: number;
}

/** What the address search finds: a place of the autocomplete, or a street typed by hand in a known city. */
export interface ValidatedAddress {
  address_name: string;
  place_id?: string;
  city_id?: number;
  location?: Location | null;
}

export interface City {
  id: number;
  /** Postcode and name. */
  city: string;
  location?: Location | null;
}

/** A child to look after. */
export interface ChildEntry {
  option: 'girl' | 'boy';
  /** The birth date. */
  option2: string;
}
