import { imageRegistry } from '@/core/tables/images';
import { strings } from '@/core/tables/strings';

/** What the form says to each rating. */
export const FEEDBACK_MESSAGE = {
  liked: {
    message: strings.msgGood,
    image: imageRegistry.imgHeartNew,
    commentTitle: strings.likedReviewCommentTitle,
    placeholder: strings.placeholderCommentGood,
  },
  neutral: {
    message: strings.msgOk,
    image: imageRegistry.imgHeartNew,
    commentTitle: strings.likedReviewCommentTitle,
    placeholder: strings.placeholderCommentOk,
  },
  disliked: {
    message: strings.msgBad,
    image: imageRegistry.imgNoData,
    commentTitle: strings.dislikedReviewCommentTitle,
    placeholder: strings.placeholderCommentBad,
  },
} as const;
