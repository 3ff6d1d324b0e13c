/*
 * Shows a comment thread in several states with fixed data: a liked comment with a tappable
 * hashtag, a selected one, a status event, a list of uploads and the composer. The composer's
 * draft is the one piece of state: typing goes through setText and comes back as text, and
 * submitting empties it without adding a row. The other callbacks do nothing.
 */
import { useState } from 'react';
import { ActionLinkBlue } from '../buttons/ActionLinkBlue';
import { CommentComposer } from '../comments/CommentComposer';
import { CommentAction, CommentRow } from '../comments/CommentRow';
import { MediaList } from '../media/MediaList';
import { ignore, KitSection, photo } from './KitSection';

/**
 * The item without an upload key sits beside a running and a failed one; as const keeps those two
 * words as literal types instead of string.
 */
const files = [
  { id: 'sent', previewUri: photo },
  { id: 'running', previewUri: photo, upload: 'running' },
  { id: 'failed', previewUri: photo, upload: 'failed' },
] as const;

export function KitComments() {
  const [text, setText] = useState('');
  return (
    <KitSection title="Comments">
      <CommentRow
        actions={<CommentAction isActive label="3 likes" onTap={ignore} />}
        date="2026-10-13T06:12:00.000Z"
        name="Amir Haddad"
        onUserTap={ignore}
        renderHashtag={({ value }) => <ActionLinkBlue onTap={ignore}>{value}</ActionLinkBlue>}
        text="Where are the oranges from? #breakfast"
      />
      <CommentRow date="2026-10-13T06:14:00.000Z" isSelected name="Clara Rossi" photoUrl={photo} text="The market." />
      <CommentRow date="2026-10-13T06:15:00.000Z" isEvent name="Clara Rossi" text="changed status to Solved" />
      <MediaList items={files} onRemove={ignore} onRetry={ignore} />
      <CommentComposer
        isLoading={false}
        onChange={setText}
        onMediaUpload={ignore}
        onSubmit={() => setText('')}
        placeholder="Add a comment..."
        text={text}
        userName="Leo Brandt"
      />
    </KitSection>
  );
}
