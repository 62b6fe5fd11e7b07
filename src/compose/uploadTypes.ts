import { needed, record, text, wholeListOf, type Read } from '@/core/net/records';

/** Where to send files, in the order in which they were asked for: the position is all that ties them together. */
export type SignedUrls = Read<typeof readSignedUrls>;
export const readSignedUrls = record({
  presigned_urls: needed(
    wholeListOf(
      record({
        /** Takes the file by PUT. Without its query it is where the file can be seen afterwards. */
        presigned_url: needed(text),
        /** As the file is kept. */
        file_name: text,
        /** As it was asked for. */
        original_file_name: text,
      }),
    ),
  ),
});
