import { useSelector } from 'react-redux';
import { selectCrossSells } from '../../store/jobs';
import { HomeBlock, SUGGESTIONS_TITLE } from './HomeBlock';

/** The services that the server suggested last, if any. */
export const CrossSellBlock = () => {
  const suggestions = useSelector(selectCrossSells);
  return (
    suggestions && (
      <HomeBlock
        type="cross"
        title={SUGGESTIONS_TITLE}
        data={suggestions.categories}
        nbToDisplay={2}
        categoryOriginId={suggestions.category_origin_id}
      />
    )
  );
};
