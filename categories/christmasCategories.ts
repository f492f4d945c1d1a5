/** What is asked for around Christmas, with the universe of each. */
export const CHRISTMAS_CATEGORIES = {
  id: 12,
  subcategories: [
    { id: 1041, cat_id: 20 },
    { id: 1042, cat_id: 20 },
    { id: 1044, cat_id: 20 },
    { id: 2014, cat_id: 21 },
    { id: 2015, cat_id: 21 },
    { id: 2016, cat_id: 21 },
    { id: 3016, cat_id: 22 },
    { id: 3017, cat_id: 22 },
  ],
};
