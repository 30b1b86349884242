import { atomicAction } from '../../../core/di/atomicAction';
import { remoteConfigSupportUrlsRetriever } from '../../support/remoteConfigSupportUrlsRetriever';

/** None when the remote values can't be read: then only the rows that lead to pages are missing. */
export const getSupportUrls = atomicAction(function getSupportUrls(
  retriever: Pick<typeof remoteConfigSupportUrlsRetriever, 'get'> = remoteConfigSupportUrlsRetriever,
) {
  return retriever.get();
});
